package com.tav;

/** The SDK of the platform that sells the game: login, payment, versions. It calls back on a thread of its own. */
public final class SDKHelper {
    private SDKHelper() {}

    public static void callLogin() {
        String[] ids = Phone.asked("SDKHelper.callLogin").split(" ");
        if (ids.length == 2) callBack(() -> onLoginSuccess(ids[0], ids[1]));
    }

    public static void callPay(String order) {
        if (Phone.asked("SDKHelper.callPay", order).equals("paid")) callBack(SDKHelper::onPaySuccess);
    }

    public static void callAntiAddictionQuery(String user) {
        String code = Phone.asked("SDKHelper.callAntiAddictionQuery", user);
        if (!code.isEmpty()) callBack(() -> onAntiAddiction(0, Integer.parseInt(code)));
    }

    public static void callRealNameRegister(String user) {
        Phone.asked("SDKHelper.callRealNameRegister", user);
    }

    public static void callExit() {
        if (Phone.asked("SDKHelper.callExit").equals("exit")) Phone.endApplication();
    }

    public static void submitUserInfo(String info) {
        Phone.asked("SDKHelper.submitUserInfo", info);
    }

    public static void setFloatViewVisible(boolean visible) {
        Phone.asked("SDKHelper.setFloatViewVisible", visible);
    }

    public static int getChannelID() {
        return Integer.parseInt(Phone.asked("SDKHelper.getChannelID"));
    }

    public static String getCPID() {
        return Phone.asked("SDKHelper.getCPID");
    }

    public static int getClientVersionCode() {
        return Integer.parseInt(Phone.asked("SDKHelper.getClientVersionCode"));
    }

    public static String getClientVersionName() {
        return Phone.asked("SDKHelper.getClientVersionName");
    }

    public static int getResVersionCode() {
        return Integer.parseInt(Phone.asked("SDKHelper.getResVersionCode"));
    }

    public static int getServerType() {
        return Integer.parseInt(Phone.asked("SDKHelper.getServerType"));
    }

    public static int getResolutionPolicy() {
        return Integer.parseInt(Phone.asked("SDKHelper.getResolutionPolicy"));
    }

    public static boolean needAntiAddiction() {
        return Boolean.parseBoolean(Phone.asked("SDKHelper.needAntiAddiction"));
    }

    public static boolean hasSDKExitDialog() {
        return Boolean.parseBoolean(Phone.asked("SDKHelper.hasSDKExitDialog"));
    }

    public static boolean isLocal() {
        return Boolean.parseBoolean(Phone.asked("SDKHelper.isLocal"));
    }

    static void logOut() {
        callBack(SDKHelper::onLogout);
    }

    // The game's side.

    static native void onLoginSuccess(String userId, String sessionId);

    static native void onPaySuccess();

    static native void onLogout();

    static native void onAntiAddiction(int unused, int code);

    private static void callBack(Runnable call) {
        Thread thread = new Thread(() -> {
            try {
                call.run();
            } catch (UnsatisfiedLinkError e) {
                Phone.log("The game doesn't listen: " + e.getMessage());
            }
        }, "SDK");
        thread.setDaemon(true);
        thread.start();
    }
}
