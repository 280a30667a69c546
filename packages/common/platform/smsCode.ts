import { DeviceEventEmitter } from 'react-native';
import { nativeModule } from './nativeModule';

const RECEIVED = 'com.RNSmsRetriever:otpReceived';

const askForMessage = async (): Promise<void> => {
  const retriever = nativeModule<{ startSMSListener(): unknown }>('SMSRetrieverModule');
  if (!retriever) throw new Error('SMSRetrieverModule not found');
  await retriever.startSMSListener();
};

/** Waits for the text message with a one-time code. Android hands over one message each time; the answer stops the wait. */
export const listenForSms = (
  onMessage: (message: string) => void,
  onError: (error: unknown) => void,
): (() => void) => {
  const subscription = DeviceEventEmitter.addListener(RECEIVED, (event?: { message?: string }) => {
    if (event?.message) onMessage(event.message);
  });
  askForMessage().catch(onError);
  return () => subscription.remove();
};
