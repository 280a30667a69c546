/*
 * Lets a person make the back end misbehave for chosen addresses, and put its data back. The list
 * of orders comes from a shared store keyed by address part, while the address being edited and
 * the last message stay local. Picking an answer sends the order at once, without a save step. The
 * table of choices is passed on to Decisions untouched.
 */
import { useState } from 'react';
import { TROUBLES } from './backEnd';
import { Decisions } from './Decisions';
import { messageOf } from './messageOf';
import { backEndChoices, orderTrouble, resetBackEnd, troubles } from './session';
import { useStore } from './store';

/**
 * Keyed by TROUBLES, so a trouble added there without words here fails the type check.
 */
const WORDS: Record<(typeof TROUBLES)[number], string> = {
  none: 'as usual',
  slow: 'after 3 seconds',
  failing: 'with a failure',
  nonsense: 'nonsense',
  empty: 'nothing',
};

export const BackEndPanel = () => {
  const current = useStore(troubles);
  const table = useStore(backEndChoices);
  // Read once, at mount: with { chat: 'slow' } in the store the field starts as chat and the
  // select shows slow. Later changes of the store leave the field alone.
  const [path, setPath] = useState(() => Object.keys(troubles.get())[0] ?? '');
  const [note, setNote] = useState('');
  // Takes a task that is already under way. Success overwrites the note, and the default '' clears
  // an older error. A failure ends up in the note too, so callers can drop the promise.
  const attempt = (task: Promise<void>, success = ''): void =>
    void task.then(
      () => setNote(success),
      (error: unknown) => setNote(messageOf(error)),
    );
  const ordered = Object.entries(current);
  return (
    <details open={ordered.length > 0}>
      <summary>Back end{ordered.length > 0 && ' (in trouble)'}</summary>
      <label>
        For addresses that contain
        <input placeholder="all addresses" value={path} onChange={({ target }) => setPath(target.value)} />
      </label>
      <label>
        Answers
        <select
          value={current[path] ?? 'none'}
          onChange={({ target }) => attempt(orderTrouble(path, target.value))}
        >
          {TROUBLES.map((trouble) => (
            <option key={trouble} value={trouble}>
              {WORDS[trouble]}
            </option>
          ))}
        </select>
      </label>
      {ordered.length > 0 && (
        <ul>
          {ordered.map(([part, trouble]) => (
            <li key={part}>
              {part || 'Everything'} answers {WORDS[trouble as keyof typeof WORDS]}
            </li>
          ))}
        </ul>
      )}
      <Decisions table={table} />
      <button onClick={() => attempt(resetBackEnd(), 'All data is as it was at the start.')}>
        Reset its data
      </button>
      {note && <p role="status">{note}</p>}
    </details>
  );
};
