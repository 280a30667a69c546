import NetInfo from '@react-native-community/netinfo';

/** Tells whether the phone is connected: now, and whenever that may have changed. */
export const onConnectionChange = (listener: (isConnected: boolean) => void): (() => void) =>
  NetInfo.addEventListener(({ isConnected }) => {
    // Null until the phone knows.
    if (isConnected !== null) listener(isConnected);
  });
