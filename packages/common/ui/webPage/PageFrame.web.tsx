import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { PageLoading } from './PageLoading';

interface PageFrameProps {
  url?: string;
  html?: string;
  onLink?: (address: string) => void;
  onAddress?: (address: string) => void;
  runsScripts?: boolean;
}

/** The app can't look into the frame, so a page of ours tells which link was pressed. */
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

/** In a browser a page is framed. It has no origin there, so its scripts reach neither the app nor any cookies. */
export const PageFrame = ({ url = '', html, onLink, onAddress, runsScripts = true }: PageFrameProps) => {
  const source = html ?? url;
  const [loaded, setLoaded] = useState('');
  const frame = useRef<HTMLIFrameElement>(null);
  const hear = useEffectEvent(({ source: from, data }: MessageEvent<{ link?: unknown } | null>) => {
    if (from === frame.current?.contentWindow && typeof data?.link === 'string') onLink?.(data.link);
  });
  useEffect(() => {
    const listener = (event: MessageEvent<{ link?: unknown } | null>): void => hear(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);
  return (
    <>
      <iframe
        ref={frame}
        onLoad={() => {
          setLoaded(source);
          if (onAddress) onAddress(addressIn(frame.current));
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
