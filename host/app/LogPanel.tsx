/*
 * Shows the calls that bundles made to the host, newest first, filtered by kind and by a search.
 * The calls sit in window.hostLog, an array changed in place that React can't watch, so the
 * component subscribes to its length instead. Filters are local state and leave the log itself
 * untouched.
 */
import { useState } from 'react';
import type { HostCall } from './contract';
import { clearLog, kindOf, KINDS, logLength, type Kind } from './hostLog';
import { useStore } from './store';

/** More rows than anybody reads would only slow the page down. */
const SHOWN = 300;

export const LogPanel = () => {
  const length = useStore(logLength);
  const [hidden, setHidden] = useState<readonly Kind[]>([]);
  const [search, setSearch] = useState('');
  const words = search.toLowerCase();
  // Module, method and arguments are joined by spaces before the search, so "navigation
  // opensettings" can match across the first two. An empty search skips the work of turning
  // arguments into JSON.
  const matches = ({ module, method, args }: HostCall): boolean =>
    !words || `${module} ${method} ${JSON.stringify(args)}`.toLowerCase().includes(words);
  // The index is taken before filtering, so a row keeps its key, and an opened row stays open,
  // while filters change or calls arrive. The cut comes after the filter: of 1000 calls with 400
  // matches, the last 300 matches remain, and then they are reversed.
  const calls = window.hostLog
    .slice(0, length)
    .map((call, index) => ({ call, index, kind: kindOf(call) }))
    .filter(({ call, kind }) => !hidden.includes(kind) && matches(call))
    .slice(-SHOWN)
    .toReversed();
  // Holds what is hidden, so the empty list at the start shows every kind. It builds a new array
  // because React ignores a state that is the same object.
  const toggle = (kind: Kind): void =>
    setHidden(hidden.includes(kind) ? hidden.filter((other) => other !== kind) : [...hidden, kind]);

  return (
    <section className="log" aria-label="Log">
      <header>
        <h2>Asked of the host</h2>
        <input
          type="search"
          aria-label="Search the log"
          placeholder="Search"
          value={search}
          onChange={({ target }) => setSearch(target.value)}
        />
        <button onClick={clearLog} disabled={!length}>
          Clear
        </button>
        <div className="kinds">
          {KINDS.map((kind) => (
            <button
              key={kind}
              className={kind}
              aria-pressed={!hidden.includes(kind)}
              onClick={() => toggle(kind)}
            >
              {kind}
            </button>
          ))}
        </div>
      </header>
      {calls.length === 0 && (
        <p className="hint">{length ? 'Nothing here matches.' : 'Nothing yet. Open a root in the phone.'}</p>
      )}
      <ol>
        {calls.map(({ call: { module, method, args }, index, kind }) => (
          <li key={index}>
            <details>
              <summary className={kind}>
                <b title={module}>{method}</b> <span>{JSON.stringify(args).slice(1, -1)}</span>
              </summary>
              <pre>{[module, ...args.map((arg) => JSON.stringify(arg, null, 2))].join('\n')}</pre>
            </details>
          </li>
        ))}
      </ol>
    </section>
  );
};
