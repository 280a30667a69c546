/*
 * Keeps the chosen tag of a sideways row visible, using positions that are measured in layout
 * events and held in refs, so measuring draws nothing anew. Layout may come in any order, so
 * `reveal` is tried from the effect, the row and the tag, and gives up until both measures are
 * there.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

/** What of the neighbours shows beside it. */
const ROOM = 24;

/** Scrolls a row of tags so far that one of them is in sight, whoever has chosen it. Afterwards it stays as it is. */
export const useTagInSight = (tag: number) => {
  const scroller = useRef<ScrollView>(null);
  const row = useRef({ x: 0, width: 0 });
  const places = useRef(new Map<number, { x: number; width: number }>());
  const shown = useRef<number>(undefined);

  const reveal = (index: number): void => {
    const place = places.current.get(index);
    const { x, width } = row.current;
    if (!place || !width || shown.current === index) return;
    // Marked even if no scroll is needed, so a later layout doesn't pull the row back.
    shown.current = index;
    const end = place.x + place.width;
    if (place.x >= x && end <= x + width) return;
    // In a row 300 wide at 0, a tag from 280 to 360 scrolls to 360 + 24 - 300 = 84.
    const next = place.x < x ? place.x - ROOM : end + ROOM - width;
    scroller.current?.scrollTo({ x: Math.max(0, next), animated: false });
  };
  const follow = useEffectEvent(reveal);
  useEffect(() => follow(tag), [tag]);

  return {
    scroller,
    rowProps: {
      onLayout: ({ nativeEvent }: LayoutChangeEvent): void => {
        row.current.width = nativeEvent.layout.width;
        reveal(tag);
      },
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void => {
        row.current.x = nativeEvent.contentOffset.x;
      },
      scrollEventThrottle: 50,
    },
    placeTag:
      (index: number) =>
      ({ nativeEvent: { layout } }: LayoutChangeEvent): void => {
        places.current.set(index, { x: layout.x, width: layout.width });
        if (index === tag) reveal(tag);
      },
  };
};
