/*
 * Acts on the phone from outside: its buttons, links, pushes and text messages, and the decisions
 * about its SDKs. The actions go through the session, apart from the reset flag, which is written
 * to storage directly. The chosen link lives in the choices store and feeds both the select and
 * the line for typing one.
 */
import { useState } from 'react';
import { resetBundle } from './appStorage';
import { choices } from './choices';
import { Decisions } from './Decisions';
import { LINKS, PUSHES } from './links';
import { findRoot } from './roots';
import { openRoot, phoneChoices, pressBack, restart, sendLink, sendMessage, wipe } from './session';
import { useStore } from './store';

/**
 * None has the value '', which the && stops, so picking it sends nothing.
 */
const LinkChoice = ({ link }: { link: string }) => (
  <label>
    Tap a link or a push
    <select value={link} onChange={({ target }) => target.value && sendLink(target.value)}>
      <option value="">None</option>
      {Object.entries({ Links: LINKS, Pushes: PUSHES }).map(([kind, all]) => (
        <optgroup key={kind} label={kind}>
          {Object.entries(all).map(([name, url]) => (
            <option key={name} value={url}>
              {name}
            </option>
          ))}
        </optgroup>
      ))}
    </select>
  </label>
);

/**
 * The start text is read at mount, so a caller that wants to replace it later must change the key.
 */
interface SendLineProps {
  name: string;
  hint: string;
  action: string;
  start?: string;
  send(text: string): void;
}

/**
 * One line of text with a button. The text stays after sending, so the same message can go out
 * again.
 */
const SendLine = ({ name, hint, action, start = '', send }: SendLineProps) => {
  const [text, setText] = useState(start);
  return (
    <form
      className="line"
      onSubmit={(event) => {
        event.preventDefault();
        if (text) send(text);
      }}
    >
      <input
        aria-label={name}
        placeholder={hint}
        value={text}
        onChange={({ target }) => setText(target.value)}
      />
      <button disabled={!text}>{action}</button>
    </form>
  );
};

export const PhonePanel = () => {
  const { link, root } = useStore(choices);
  // Starts as true so that no warning shows before the first message; after that it holds the
  // answer to the latest one.
  const [isHeard, setIsHeard] = useState(true);
  // Undefined on the home screen and for a root without a key, which hides the button for a fresh
  // start.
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
              // The flag must be stored before the root opens, because it takes effect at the next
              // opening.
              resetBundle(key);
              openRoot(root);
            }}
          >
            Open from scratch
          </button>
        )}
      </div>
      <LinkChoice link={link} />
      <SendLine
        key={link}
        name="Link to send"
        hint="tavreno://…"
        action="Send link"
        start={link}
        send={sendLink}
      />
      <SendLine
        name="Text message to send"
        hint="Your code 482913 is"
        action="Send SMS"
        send={(text) => setIsHeard(sendMessage(text))}
      />
      {!isHeard && <p role="status">No screen was waiting for a message.</p>}
      <Decisions table={phoneChoices} />
    </section>
  );
};
