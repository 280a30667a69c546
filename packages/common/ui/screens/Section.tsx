import { use, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { whenIdle } from '../../platform/whenIdle';
import { getHeight } from '../theme/dimensions';
import { ErrorBoundary, type ErrorBoundaryProps } from './ErrorBoundary';
import { ScrollWatchContext } from './ScrollWatch';

interface SectionProps extends ErrorBoundaryProps {
  /** About as high as what it shows. Left out for a section at the top: it doesn't wait. */
  waitsWithHeight?: number;
}

/** How far below the window a section is drawn, in windows. */
const LOOKAHEAD = 0.5;
/** A browser measures a little later than it is asked. In milliseconds. */
const MEASURED = 30;

const Waiting = ({ height, onNear }: { height: number; onNear: () => void }) => {
  const place = useRef<View>(null);
  const watch = use(ScrollWatchContext);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let hasLeft = false;
    const look = (): void => {
      if (hasLeft) return;
      let isFar = false;
      if (watch)
        place.current?.measureInWindow((_x, top) => {
          isFar = top > (1 + LOOKAHEAD) * getHeight();
        });
      clearTimeout(timer);
      // What can't be measured is never held back.
      timer = setTimeout(() => !isFar && onNear(), MEASURED);
    };
    whenIdle(look);
    const stop = watch?.listen(look);
    return () => {
      hasLeft = true;
      clearTimeout(timer);
      stop?.();
    };
  }, [watch, onNear]);

  return <View ref={place} style={{ height }} />;
};

/** A part of a long page. It fails alone, and what lies below the fold is drawn when the reader comes near. */
export const Section = ({ waitsWithHeight, children, ...boundary }: SectionProps) => {
  const [isNear, setNear] = useState(waitsWithHeight === undefined);
  return (
    <ErrorBoundary {...boundary}>
      {isNear ? children : <Waiting height={waitsWithHeight ?? 0} onNear={() => setNear(true)} />}
    </ErrorBoundary>
  );
};
