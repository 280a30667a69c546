import { useState } from 'react';
import { PageLoading } from './PageLoading';

/** In a browser a page is framed. It has no origin there, so its scripts reach neither the app nor any cookies. */
export const PageFrame = ({ url = '', html }: { url?: string; html?: string }) => {
  const source = html ?? url;
  const [loaded, setLoaded] = useState('');
  return (
    <>
      <iframe
        onLoad={() => setLoaded(source)}
        sandbox="allow-forms allow-popups allow-popups-to-escape-sandbox allow-scripts"
        src={html ? undefined : url}
        srcDoc={html}
        style={{ flex: 1, border: 'none' }}
        title="Web page"
      />
      {loaded !== source && <PageLoading />}
    </>
  );
};
