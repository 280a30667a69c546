/*
 * Switches who is logged in on the native side. The select follows the currentUser store, and a
 * failed switch is reported below it until a later one succeeds. The list of people comes from the
 * parent.
 */
import { useState } from 'react';
import type { Someone } from './backEnd';
import { messageOf } from './messageOf';
import { currentUser, NOBODY, setUser } from './session';
import { useStore } from './store';

/**
 * Empty parts drop out of a label: a person with id 7, no name, the role owner and no city reads
 * "7, owner".
 */
export const UserPanel = ({ people }: { people: Someone[] }) => {
  const user = useStore(currentUser);
  const [problem, setProblem] = useState('');
  const change = (next: string): Promise<void> =>
    setUser(next).then(
      () => setProblem(''),
      (error: unknown) => setProblem(messageOf(error)),
    );
  return (
    <section>
      <label>
        Logged in on the native side
        <select value={user} onChange={({ target }) => void change(target.value)}>
          <option value={NOBODY}>Nobody</option>
          {people.map(({ id, name, role, city }) => (
            <option key={id} value={id}>
              {[name || id, role, city].filter(Boolean).join(', ')}
            </option>
          ))}
        </select>
      </label>
      {problem && <p role="alert">{problem}</p>}
      <p className="hint">Bundles notice when they open again.</p>
    </section>
  );
};
