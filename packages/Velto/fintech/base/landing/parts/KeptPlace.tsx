import type { ReactNode } from 'react';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { WINDOW_HEIGHT } from '@tavreno/common/ui/theme/dimensions';

interface KeptPlaceProps {
  /** Of the highest that may come. */
  height: number;
  /** It isn't known yet whether anything comes. */
  isPending: boolean;
  /** Nothing, when there is nothing to show. */
  children: ReactNode;
}

/** Kept, the place is as high as what may come; free, as what has come. */
type Room = 'closed' | 'kept' | 'free';

/** So little of what follows is in sight that nobody reads it. */
const UNREAD = 100;

/**
 * Keeps the place of a section that a page may or may not have. What comes late doesn't push down what a person reads,
 * and what doesn't come doesn't pull it up: the room changes only while nothing below it is being read.
 */
export const KeptPlace = ({ height, isPending, children }: KeptPlaceProps) => {
  const needed: Room = children ? 'free' : isPending ? 'kept' : 'closed';
  const [room, setRoom] = useState(needed);
  const place = useRef<View>(null);

  useEffect(() => {
    if (room !== needed)
      place.current?.measureInWindow((_x, y, _width, taken) => {
        if (y + taken > WINDOW_HEIGHT - UNREAD) setRoom(needed);
      });
  }, [needed, room]);

  if (room === 'closed') return <View ref={place} collapsable={false} />;
  return (
    <View ref={place} collapsable={false} style={[styles.place, room === 'kept' && { minHeight: height }]}>
      {children ||
        (isPending && (
          <Stub style={styles.stub}>
            <StubBlock height={height} radius={16} width="100%" />
          </Stub>
        ))}
    </View>
  );
};

const styles = StyleSheet.create({ place: { marginBottom: 36 }, stub: { paddingHorizontal: 24 } });
