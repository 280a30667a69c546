import { useState } from 'react';
import { choices, parseRecord } from './choices';
import { findRoot } from './roots';
import { configOf, setConfig } from './session';
import { useStore } from './store';

const ConfigForm = ({ bundleKey }: { bundleKey: string }) => {
  const [text, setText] = useState(() => JSON.stringify(configOf(bundleKey), null, 2));
  const parsed = parseRecord(text);
  return (
    <form
      onSubmit={(event) => {
        event.preventDefault();
        if ('value' in parsed) setConfig(bundleKey, parsed.value);
      }}
    >
      <textarea
        aria-label="Remote configuration"
        rows={4}
        spellCheck={false}
        value={text}
        onChange={({ target }) => setText(target.value)}
      />
      {'mistake' in parsed && <p role="alert">{parsed.mistake}</p>}
      <button disabled={'mistake' in parsed}>Save</button>
      <p className="hint">The bundle asks for it each time it opens.</p>
    </form>
  );
};

export const ConfigPanel = () => {
  const root = findRoot(useStore(choices).root);
  if (!root?.key) return null;
  return (
    <details>
      <summary>Remote configuration of {root.title}</summary>
      <ConfigForm key={root.key} bundleKey={root.key} />
    </details>
  );
};
