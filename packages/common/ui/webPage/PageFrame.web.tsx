import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { isOwnPage } from '../../shared/utilities/ownPage';
import type { PageFrameProps } from './pageFrameProps';
import { PageLoading } from './PageLoading';

/** The app can't look into the frame, so pages that play along tell it what a phone's web view would. */
interface Told {
  /** A link that was pressed. */
  link?: unknown;
  /** The page that is there now. Before it goes on it waits for its `setUp`. */
  address?: unknown;
  message?: unknown;
}

const TELLS_LINKS = `<script>
addEventListener('click', (event) => {
  const link = event.target.closest('a[href]');
  if (!link) return;
  event.preventDefault();
  parent.postMessage({ link: link.href }, '*');
});
</script>`;

/** Without scripts a page can do no harm, and its origin lets the app read where it is. */
const STILL = 'allow-forms allow-same-origin';
const LIVELY = 'allow-forms allow-popups allow-popups-to-escape-sandbox allow-scripts';

/** Only of our own host's pages. */
const addressIn = (frame: HTMLIFrameElement | null): string => {
  try {
    return frame?.contentWindow?.location.href ?? '';
  } catch {
    return '';
  }
};

/**
 * In a browser a page is framed. It has no origin there, so its scripts reach neither the app nor any cookies, and no
 * headers go with its request.
 */
export const PageFrame = ({
  ref,
  url = '',
  html,
  onLink,
  onAddress,
  onLoaded,
  runsScripts = true,
  setUp = '',
  onMessage,
  knowsPosition = false,
}: PageFrameProps) => {
  const source = html ?? url;
  const [loaded, setLoaded] = useState('');
  const frame = useRef<HTMLIFrameElement>(null);
  /** The pages that have told of themselves, up to the one that is there. */
  const way = useRef<string[]>([]);

  const arrive = (address: string): void => {
    if (way.current.at(-1) !== address) way.current.push(address);
    if (isOwnPage(address)) frame.current?.contentWindow?.postMessage({ setUp }, '*');
    onAddress?.(address);
  };
  const hear = useEffectEvent(({ source: from, data }: MessageEvent<Told | null>) => {
    if (!data || from !== frame.current?.contentWindow) return;
    const { link, address, message } = data;
    if (typeof link === 'string') onLink?.(link);
    if (typeof address === 'string') arrive(address);
    if (typeof message === 'string' && isOwnPage(way.current.at(-1) ?? '')) onMessage?.(message);
  });
  useEffect(() => {
    const listener = (event: MessageEvent<Told | null>): void => hear(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  useImperativeHandle(
    ref,
    () => ({
      goBack: () => {
        const before = way.current.at(-2);
        if (!frame.current || before === undefined) return false;
        way.current.pop();
        frame.current.src = before;
        return true;
      },
    }),
    [],
  );

  return (
    <>
      <iframe
        ref={frame}
        allow={knowsPosition && isOwnPage(url) ? 'geolocation *' : undefined}
        onLoad={() => {
          if (loaded !== source) onLoaded?.();
          setLoaded(source);
          if (!runsScripts) onAddress?.(addressIn(frame.current));
        }}
        sandbox={runsScripts ? LIVELY : STILL}
        src={html ? undefined : url}
        srcDoc={html && onLink ? TELLS_LINKS + html : html}
        style={{ flex: 1, border: 'none' }}
        title="Web page"
      />
      {loaded !== source && <PageLoading />}
    </>
  );
};
