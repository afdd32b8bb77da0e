package com.tav;

import java.io.File;
import java.io.IOException;
import java.nio.file.Files;
import java.nio.file.Path;
import java.util.HashMap;
import java.util.Map;
import java.util.stream.Stream;

/** Facts of the device and a few services of the system. */
public final class TAVHelper {
    private static Map<String, String> panelFilePaths = Map.of();

    private TAVHelper() {}

    /** Without a "/" at its end. */
    public static String getSdCardRoot() {
        return storageRoot(Phone.asked("TAVHelper.getSdCardRoot"));
    }

    public static String getHandset() {
        return Phone.asked("TAVHelper.getHandset");
    }

    public static String getIMEI() {
        return Phone.asked("TAVHelper.getIMEI");
    }

    /** In bytes. */
    public static long getFreeSpace() {
        String answer = Phone.asked("TAVHelper.getFreeSpace");
        return answer.isEmpty() ? new File(Phone.writableFolder()).getUsableSpace() : Long.parseLong(answer);
    }

    public static void openURL(String url) {
        Phone.asked("TAVHelper.openURL", url);
        Phone.showPage(url);
    }

    public static void exitApp() {
        Phone.asked("TAVHelper.exitApp");
        Phone.endApplication();
    }

    /** Finds the layout files of the package. Of two with the same name the later one counts. */
    public static void initPanelFilePathMap() throws IOException {
        Phone.asked("TAVHelper.initPanelFilePathMap");
        Path root = Path.of(Phone.packageRoot());
        Map<String, String> found = new HashMap<>();
        try (Stream<Path> files = Files.walk(root.resolve("game/gui"))) {
            files.filter(file -> file.toString().endsWith(".paneli"))
                    .sorted()
                    .forEach(file -> found.put(file.getFileName().toString(), root.relativize(file).toString()));
        }
        panelFilePaths = found;
    }

    /** "cellItemList.paneli" gives "game/gui/.../cellItemList.paneli"; empty for an unknown name. */
    public static String getPanelFilePath(String name) {
        Phone.asked("TAVHelper.getPanelFilePath", name);
        return panelFilePaths.getOrDefault(name, "");
    }

    /** On a phone the page lies over the game; here the system's browser shows it. */
    public static void openWebView(String url) {
        Phone.asked("TAVHelper.openWebView", url);
        Phone.showPage(url);
    }

    public static void closeWebView() {
        Phone.asked("TAVHelper.closeWebView");
    }

    static String storageRoot(String answer) {
        String root = answer.isEmpty() ? Phone.writableFolder() : answer;
        return root.endsWith("/") ? root.substring(0, root.length() - 1) : root;
    }
}
