import { nativeModule } from './nativeModule';

interface SmsRetriever {
  /** Hands over each text message that the page's phone gets, until the answer is called. */
  listen(onMessage: (message: string) => void): () => void;
}

export const listenForSms = (
  onMessage: (message: string) => void,
  onError: (error: unknown) => void,
): (() => void) => {
  const retriever = nativeModule<SmsRetriever>('SmsRetriever');
  if (retriever) return retriever.listen(onMessage);
  onError(new Error('SmsRetriever not found'));
  return () => {};
};
