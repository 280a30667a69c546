interface TabPlace {
  pageX?: number;
  width?: number;
}

interface IntroBoxPlace {
  boxLeft: number;
  /** Of the arrow, within the box. */
  arrowLeft: number;
}

const MARGIN = 10;
/** So far from the middle of the screen a tab still counts as being there. */
const MIDDLE = 20;

/** Puts the box beside the edge that its tab is nearer to, and the arrow above the tab's middle. */
export const getIntroBoxCalculatedMeasure = (
  { pageX = 0, width = 0 }: TabPlace = {},
  screenWidth = 0,
  boxWidth = 0,
): IntroBoxPlace => {
  const half = screenWidth / 2;
  const gap = screenWidth - (pageX + width / 2);
  const isNear = (distance: number): boolean =>
    distance >= 0 && (distance <= MARGIN || distance < half - MIDDLE);
  const left = (): number => {
    if (isNear(pageX)) return MARGIN;
    if (isNear(gap)) return screenWidth - (boxWidth + MARGIN);
    return pageX >= half - MIDDLE && pageX <= half + MIDDLE ? (screenWidth - boxWidth) / 2 : 0;
  };
  const boxLeft = left();
  return { boxLeft, arrowLeft: pageX - (boxLeft + MARGIN) + width / 2 };
};
