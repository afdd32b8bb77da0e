package com.tav;

/** Something to call for the checks of the road into Java. */
public final class TAVTest {
    private TAVTest() {}

    public static void testLog() {
        Phone.asked("TAVTest.testLog");
        Phone.log("testLog was called");
    }

    public static String testGetString() {
        return Phone.asked("TAVTest.testGetString");
    }

    public static String getSdCardRoot() {
        return TAVHelper.storageRoot(Phone.asked("TAVTest.getSdCardRoot"));
    }
}
