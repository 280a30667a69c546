import { use, useEffect, useRef, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { whenIdle } from '../../platform/whenIdle';
import { getHeight } from '../theme/dimensions';
import { ErrorBoundary, type ErrorBoundaryProps } from './ErrorBoundary';
import { ScrollWatchContext } from './ScrollWatch';

interface SectionProps extends Omit<ErrorBoundaryProps, 'children'> {
  /** About as high as what it shows. Left out for a section at the top: it doesn't wait. */
  waitsWithHeight?: number;
  /** As a function, its code waits as well. */
  children: ReactNode | (() => ReactNode);
}

/** How far below the window a section is drawn, in windows. Until somebody scrolls, only what is in sight is. */
const LOOKAHEAD = 0.5;
/** Of what only begins to be in sight, nobody sees more than its margin. */
const MARGIN = 24;
/** How long a place may take to be measured, in milliseconds. */
const PATIENCE = 100;

const Waiting = ({ height, onNear }: { height: number; onNear: () => void }) => {
  const place = useRef<View>(null);
  const watch = use(ScrollWatchContext);

  useEffect(() => {
    let hasLeft = false;
    const look = (): void => {
      if (hasLeft) return;
      const draw = (): void => {
        if (!hasLeft) onNear();
      };
      if (!watch) return draw();
      // What can't be measured is never held back.
      const unmeasured = setTimeout(draw, PATIENCE);
      place.current?.measureInWindow((_x, top) => {
        clearTimeout(unmeasured);
        const isFar = top > (watch.hasScrolled() ? (1 + LOOKAHEAD) * getHeight() : getHeight() - MARGIN);
        if (!isFar) draw();
      });
    };
    whenIdle(look);
    const stop = watch?.listen(look);
    return () => {
      hasLeft = true;
      stop?.();
    };
  }, [watch, onNear]);

  // On a page that nobody watches, nothing is measured: without a height there is no place to keep.
  return watch || height ? <View ref={place} style={{ height }} /> : null;
};

const Drawn = ({ by }: { by: () => ReactNode }) => by();

/** A part of a long page. It fails alone, and what lies below the fold is drawn when the reader comes near. */
export const Section = ({ waitsWithHeight, children, ...boundary }: SectionProps) => {
  const [isNear, setNear] = useState(waitsWithHeight === undefined);
  const renderContent = () => (typeof children === 'function' ? <Drawn by={children} /> : children);
  return (
    <ErrorBoundary {...boundary}>
      {isNear ? renderContent() : <Waiting height={waitsWithHeight ?? 0} onNear={() => setNear(true)} />}
    </ErrorBoundary>
  );
};
