import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { PREMIUM_PLAN_IMAGES } from '../kit/PREMIUM_PLAN_IMAGES';

export interface SurpriseSheetProps<Param> {
  /** What the sheet was asked for with. */
  param: Param;
  /** Slides in, and out again. */
  isOpen: boolean;
  /** It is off the screen: the next one may come. */
  onGone: () => void;
}

interface FrameProps extends Omit<SurpriseSheetProps<unknown>, 'param'> {
  /** Once its reader has closed it: whoever opened it has to hear of it. */
  onClosed: () => void;
  /** Of the height that there is. Without it the sheet is as high as its content. */
  part?: number;
  isConfiti?: boolean;
  /** Can be taken hold of to pull the sheet down. */
  head?: ReactNode;
  /** What follows the sheet, such as a route, begins in `whenGone`. */
  children: (close: (whenGone?: () => void) => void) => ReactNode;
  testID: string;
}

const COLOURS = ['#731241', '#2B114B'];

const SurpriseSheetBackground = ({ isConfiti = false }: { isConfiti?: boolean }) => (
  <>
    <Gradient colors={COLOURS} style={{ height: getHeight() }} />
    {isConfiti && (
      <KitImage resizeMode="cover" source={PREMIUM_PLAN_IMAGES.confetti} style={styles.confetti} />
    )}
  </>
);

/** What the sheets of the gift have in common. */
export const SurpriseSheet = ({
  isOpen,
  onGone,
  onClosed,
  part,
  isConfiti,
  head,
  children,
  testID,
}: FrameProps) => {
  const sheet = useSheet({
    onClosed: (closer) => {
      if (closer !== 'caller') onClosed();
    },
  });
  const { open, close } = sheet;
  const leave = useEffectEvent(() => close('caller', onGone));
  useEffect(() => {
    if (isOpen) open();
    else leave();
  }, [isOpen, open]);
  return (
    <Sheet
      dark
      background={<SurpriseSheetBackground isConfiti={isConfiti} />}
      dim={0.7}
      header={head}
      height={part && part * getHeight()}
      sheet={sheet}
      style={styles.panel}
    >
      <View style={styles.content} testID={testID}>
        {children((whenGone) => close('button', whenGone))}
      </View>
    </Sheet>
  );
};

const CORNER = 20;

const styles = StyleSheet.create({
  panel: { borderTopLeftRadius: CORNER, borderTopRightRadius: CORNER },
  confetti: { position: 'absolute', top: -50, width: '100%', height: 200 },
  content: { flexGrow: 1 },
});
