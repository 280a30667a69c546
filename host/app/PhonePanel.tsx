import { useState } from 'react';
import { resetBundle } from './appStorage';
import { choices } from './choices';
import { findRoot } from './roots';
import { openRoot, pressBack, restart, sendLink, wipe } from './session';
import { useStore } from './store';

export const PhonePanel = () => {
  const { link, root } = useStore(choices);
  const [text, setText] = useState(link);
  const key = findRoot(root)?.key;
  return (
    <section>
      <h2>Phone</h2>
      <div className="buttons">
        <button onClick={pressBack}>Back</button>
        <button onClick={restart}>Restart</button>
        <button onClick={wipe}>Wipe storage</button>
        {key && (
          <button
            title="The host sets the bundle’s reset flag, then opens it"
            onClick={() => {
              resetBundle(key);
              openRoot(root);
            }}
          >
            Open from scratch
          </button>
        )}
      </div>
      <form
        className="line"
        onSubmit={(event) => {
          event.preventDefault();
          if (text) sendLink(text);
        }}
      >
        <input
          aria-label="Link to send"
          placeholder="tavreno://…"
          value={text}
          onChange={({ target }) => setText(target.value)}
        />
        <button disabled={!text}>Send link</button>
      </form>
    </section>
  );
};
