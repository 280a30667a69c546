import { DeviceEventEmitter } from 'react-native';
import { gatewaySdk } from './payments/gatewaySdk';
import type { NuggetInstance, NuggetInstanceArguments, SupportChatAuth } from './nuggetTypes';

const AUTH_WANTED = 'NuggetSDK:authWanted';

interface NuggetModule {
  createInstance(...given: NuggetInstanceArguments): void;
  /** Answers the event of the same id. */
  answerAuth(id: string, answer: SupportChatAuth): void;
  openLink(link: string): void;
}

let askedForAuth: { remove(): void } | undefined;

/** The support chat that the host brings along. Throws when it has none. */
export const NuggetSDK = {
  getInstance: (...given: NuggetInstanceArguments): NuggetInstance => {
    const sdk = gatewaySdk<NuggetModule>('NuggetSDK');
    sdk.createInstance(...given);
    return {
      setAuthDelegate: (delegate) => {
        // There is one chat: the delegate of an earlier one isn't asked any more.
        askedForAuth?.remove();
        askedForAuth = DeviceEventEmitter.addListener(
          AUTH_WANTED,
          ({ id, isRefresh }: { id: string; isRefresh?: boolean }) => {
            const answered = isRefresh ? delegate.refreshAuthInfo() : delegate.getAuthInfo();
            void answered.then((answer) => sdk.answerAuth(id, answer));
          },
        );
      },
      openLink: (link) => sdk.openLink(link),
    };
  },
};
