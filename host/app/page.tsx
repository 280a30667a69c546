/*
 * Draws the host's page: panels on one side, the phone in an iframe, and the log. Before the first
 * render it takes the choices from the address and asks the back end for its people, and a failure
 * there becomes a text on the page instead of stopping it. From then on the server's event stream
 * drives it: a message prepares the session again and restarts the phone, and a lost connection
 * shows a notice until the stream opens again.
 */
import { useEffect, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { backEnd, type Someone } from './backEnd';
import { BackEndPanel } from './BackEndPanel';
import { ChatPanel } from './ChatPanel';
import { choices, readChoices } from './choices';
import { ConfigPanel } from './ConfigPanel';
import { LogPanel } from './LogPanel';
import { messageOf } from './messageOf';
import { OpenPanel } from './OpenPanel';
import { PhonePanel } from './PhonePanel';
import { prepare, restartWhereItIs, starts } from './session';
import { useStore } from './store';
import { UserPanel } from './UserPanel';

const PhoneFrame = () => {
  const { os, size, app = '' } = useStore(choices);
  const start = useStore(starts);
  // A size of 390x844 gives a width of 390 and a height of 844.
  const [width, height] = size.split('x').map(Number);
  // The key joins everything that calls for a fresh phone. When one part changes, React puts a new
  // iframe in place of the old one, and the phone's code starts from nothing.
  return (
    <main>
      {/* oxlint-disable-next-line react/iframe-missing-sandbox -- our own page, which needs this origin's storage */}
      <iframe
        key={`${start} ${os} ${size} ${app}`}
        title="Phone"
        src="/phone"
        width={width}
        height={height}
      />
    </main>
  );
};

const Page = ({ people, problem: firstProblem }: { people: Someone[]; problem: string }) => {
  const [problem, setProblem] = useState(firstProblem);
  const [isLost, setIsLost] = useState(false);
  useEffect(() => {
    const events = new EventSource('/events');
    // The first open event finds this false, so the page reloads only when the stream opens again
    // after an error.
    let wasLost = false;
    events.addEventListener('message', () => {
      // The back end may have started over too, or may not start at all.
      const ready = prepare().then(
        () => setProblem(''),
        (error: unknown) => setProblem(messageOf(error)),
      );
      // Both outcomes of prepare are handled above, so the phone restarts after a failed one too,
      // with the problem shown beside it.
      void ready.then(restartWhereItIs);
    });
    events.addEventListener('error', () => {
      wasLost = true;
      setIsLost(true);
    });
    // A server that was started again may serve another page.
    events.addEventListener('open', () => wasLost && window.location.reload());
    return () => events.close();
  }, []);
  return (
    <>
      <aside>
        <h1>Tavreno host</h1>
        {problem && <p role="alert">{problem}</p>}
        {isLost && <p role="alert">The server is gone. Start it again: npm start</p>}
        <OpenPanel />
        <PhonePanel />
        <UserPanel people={people} />
        <ChatPanel />
        <ConfigPanel />
        <BackEndPanel />
      </aside>
      <PhoneFrame />
      <LogPanel />
    </>
  );
};

const start = async (): Promise<void> => {
  choices.set(readChoices(window.location.search));
  let people: Someone[] = [];
  let problem = '';
  try {
    people = await backEnd.people();
    // Runs only once the people are there. If it throws, their list is kept; if asking for them
    // throws, the list stays empty and this step is skipped.
    await prepare();
  } catch (error) {
    problem = messageOf(error);
  }
  createRoot(document.body).render(<Page people={people} problem={problem} />);
};

void start();
