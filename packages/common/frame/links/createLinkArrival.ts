import { phoneLinks } from '../../platform/links';
import { BundleInfo, type BundleKey } from '../start/BundleInfo';

interface LinkReceiver {
  bundle: BundleKey;
  /** The host has opened the bundle because of a link: that one is its first. */
  isOpenedByLink: boolean;
  open: (link: string) => void;
}

/**
 * The one listener for links, for all bundles of the runtime. The host brings up the bundle that a link is for, and then
 * only that one gets it. A link that comes before its bundle waits for it.
 */
export const createLinkArrival = ({ initial, onLink }: typeof phoneLinks) => {
  const receivers: LinkReceiver[] = [];
  let waiting: Promise<string | undefined> = Promise.resolve(undefined);

  const arrive = (link: string): void => {
    const receiver = receivers.findLast(({ bundle }) => bundle === BundleInfo.getBundleName());
    if (receiver) receiver.open(link);
    else waiting = Promise.resolve(link);
  };

  return {
    /** From the start of the app on. */
    listen: (): void => {
      waiting = initial().catch(() => undefined);
      onLink(arrive);
    },
    /** The answer ends it. A bundle that was opened by its tile gets no link of before. */
    register: (receiver: LinkReceiver): (() => void) => {
      receivers.push(receiver);
      const first = waiting;
      waiting = Promise.resolve(undefined);
      if (receiver.isOpenedByLink)
        void first.then((link) => {
          if (link && receivers.includes(receiver)) receiver.open(link);
        });
      return () => void receivers.splice(receivers.indexOf(receiver), 1);
    },
  };
};

export const linkArrival = createLinkArrival(phoneLinks);
