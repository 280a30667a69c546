/*
 * Loads the homes on offer once and sends a first message about one of them in the name of the
 * current user. The same note line carries a failed load, a failed message and the confirmation,
 * so the latest outcome replaces the one before. The button stays disabled while nobody is logged
 * in or the text is blank.
 */
import { useEffect, useState } from 'react';
import { askAboutHome, listedHomes, type ListedHome } from './backEnd';
import { messageOf } from './messageOf';
import { currentUser, NOBODY } from './session';
import { useStore } from './store';

const GREETING = 'Hi, is this home still available?';

/** On the page of a home, whoever looks for one can write to its seller. That page isn't ours. */
export const ChatPanel = () => {
  const user = useStore(currentUser);
  const [homes, setHomes] = useState<ListedHome[]>([]);
  const [home, setHome] = useState('');
  const [text, setText] = useState(GREETING);
  const [note, setNote] = useState('');
  // The empty list of dependencies makes this run at mount, not after each keystroke.
  useEffect(() => {
    listedHomes().then(setHomes, (error: unknown) => setNote(messageOf(error)));
  }, []);
  // Until a person picks a home the state is '', though the browser already displays the first
  // option. Falling back to the first id sends what the select shows.
  const write = (): Promise<void> =>
    askAboutHome(user, Number(home || homes[0]?.id), text).then(
      () => setNote('Sent. The answer comes in the chats.'),
      (error: unknown) => setNote(messageOf(error)),
    );
  return (
    <details>
      <summary>Write about a home</summary>
      <label>
        Home
        <select value={home} onChange={({ target }) => setHome(target.value)}>
          {homes.map(({ id, name, type, seller }) => (
            <option key={`${id} ${type}`} value={id}>
              {`${seller}: ${name} (${type})`}
            </option>
          ))}
        </select>
      </label>
      <label>
        First message
        <input value={text} onChange={({ target }) => setText(target.value)} />
      </label>
      <button disabled={user === NOBODY || !text.trim()} onClick={() => void write()}>
        Write to its seller
      </button>
      {note && <p role="status">{note}</p>}
    </details>
  );
};
