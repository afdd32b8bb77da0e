package com.tav;

import java.io.IOException;
import java.io.InputStream;
import java.io.InputStreamReader;
import java.io.Reader;
import java.nio.charset.StandardCharsets;
import java.nio.file.Files;
import java.nio.file.Path;
import java.util.ArrayList;
import java.util.List;
import java.util.Properties;
import java.util.StringJoiner;

/**
 * What this phone answers, and what it was asked. The answers start as answers.properties, which explains them;
 * any thread may ask.
 */
final class Phone {
    private static final Properties defaults = readDefaults();
    private static final Properties answers = new Properties(defaults);
    private static final List<String> calls = new ArrayList<>();

    private Phone() {}

    /** Notes the call and gives the answer of that name: the method's, without its class. */
    static synchronized String asked(String method, Object... arguments) {
        StringJoiner list = new StringJoiner(", ", method + "(", ")");
        for (Object argument : arguments) list.add(String.valueOf(argument));
        calls.add(list.toString());
        return answers.getProperty(method.substring(method.indexOf('.') + 1), "");
    }

    // For the native side of the platform. What can fail answers true when it didn't.

    static synchronized boolean setAnswer(String name, String value) {
        if (!defaults.containsKey(name)) throw new IllegalArgumentException("no answer has the name " + name);
        answers.setProperty(name, value);
        return true;
    }

    static synchronized boolean loadAnswers(String file) throws IOException {
        Properties loaded = new Properties();
        try (Reader reader = Files.newBufferedReader(Path.of(file))) {
            loaded.load(reader);
        }
        loaded.stringPropertyNames().forEach(name -> setAnswer(name, loaded.getProperty(name)));
        return true;
    }

    static synchronized void resetAnswers() {
        answers.clear();
    }

    static synchronized String[] calls() {
        return calls.toArray(new String[0]);
    }

    static synchronized void forgetCalls() {
        calls.clear();
    }

    static boolean setGameLibrary(String path) {
        System.load(path);
        return true;
    }

    static void logOut() {
        SDKHelper.logOut();
    }

    // What the platform supplies.

    static native void log(String text);

    static native String packageRoot();

    static native String writableFolder();

    static native void showPage(String url);

    static native void endApplication();

    private static Properties readDefaults() {
        Properties read = new Properties();
        try (InputStream file = Phone.class.getResourceAsStream("answers.properties")) {
            read.load(new InputStreamReader(file, StandardCharsets.UTF_8));
        } catch (IOException e) {
            throw new IllegalStateException(e);
        }
        return read;
    }
}
