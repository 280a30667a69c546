/*
 * Chooses what the phone opens and what kind of phone it is. Picking a root or a preset opens it
 * at once, whereas typed properties wait for the button. App, platform and size go straight to the
 * choices store, which mirrors them in the address of the page.
 */
import { useState } from 'react';
import { choices, choose, parseRecord } from './choices';
import { presetsOf, ROOTS } from './roots';
import { openRoot } from './session';
import { useStore } from './store';

/**
 * The first is also the default size in the choices.
 */
const SIZES = ['360x640', '411x890', '320x568'];

/**
 * Its text is a draft taken from props at mount. OpenPanel keys it by root and props, so another
 * root or other properties discard the draft and start again from the stored text.
 */
const Properties = ({ root, props }: { root: string; props: string }) => {
  const [text, setText] = useState(props || '{}');
  const parsed = parseRecord(text);
  const presets = presetsOf(root);
  // A preset counts as chosen when its compact JSON equals the text exactly. For a preset { id: 1
  // }, {"id":1} selects it, but {"id": 1} with a space shows as own properties. Two equal presets
  // resolve to the first.
  const chosen = Object.keys(presets).find((name) => JSON.stringify(presets[name]) === text) ?? '';
  return (
    <form
      onSubmit={(event) => {
        // Keeps the browser from submitting the form and reloading the page.
        event.preventDefault();
        // The check also narrows the type: parsed has a value or a mistake, not both.
        if ('value' in parsed) openRoot(root, parsed.value);
      }}
    >
      <label>
        Start with
        <select value={chosen} onChange={({ target }) => openRoot(root, presets[target.value])}>
          {!chosen && <option value="">Own properties</option>}
          {Object.keys(presets).map((name) => (
            <option key={name}>{name}</option>
          ))}
        </select>
      </label>
      <label>
        Initial properties
        <textarea rows={2} spellCheck={false} value={text} onChange={({ target }) => setText(target.value)} />
      </label>
      {'mistake' in parsed && <p role="alert">{parsed.mistake}</p>}
      <button disabled={'mistake' in parsed}>Open again</button>
    </form>
  );
};

export const OpenPanel = () => {
  // The defaults hold no app, so it is undefined until chosen or given in the query; '' then
  // selects the first option.
  const { root, props, os, size, app = '' } = useStore(choices);
  // Several roots can share a title. The Set leaves one group for each, in the order in which the
  // titles first appear.
  const titles = [...new Set(ROOTS.map(({ title }) => title))];
  // A size from the query may be outside the list, so it is added to the options: 400x700 makes a
  // fourth, while 360x640 is already there and the Set keeps it single.
  return (
    <section>
      <label>
        Root
        <select value={root} onChange={({ target }) => openRoot(target.value)}>
          <option value="">Home screen</option>
          {titles.map((title) => (
            <optgroup key={title} label={title}>
              {ROOTS.filter((candidate) => candidate.title === title).map(({ name }) => (
                <option key={name}>{name}</option>
              ))}
            </optgroup>
          ))}
        </select>
      </label>
      {root && <Properties key={`${root} ${props}`} root={root} props={props} />}
      <label>
        App
        <select value={app} onChange={({ target }) => choose({ app: target.value })}>
          <option value="">Tavreno</option>
          <option value="payrent">Pay rent, an app of its own</option>
          <option value="release">Tavreno as it is released, without what testers have</option>
        </select>
      </label>
      <div className="pair">
        <label>
          Platform
          <select
            value={os}
            onChange={({ target }) => choose({ os: target.value === 'ios' ? 'ios' : 'android' })}
          >
            <option value="android">Android</option>
            <option value="ios">iOS</option>
          </select>
        </label>
        <label>
          Size
          <select value={size} onChange={({ target }) => choose({ size: target.value })}>
            {[...new Set([...SIZES, size])].map((value) => (
              <option key={value} value={value}>
                {value.replace('x', ' × ')}
              </option>
            ))}
          </select>
        </label>
      </div>
    </section>
  );
};
