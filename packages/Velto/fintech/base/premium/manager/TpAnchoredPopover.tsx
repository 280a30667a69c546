import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { BackHandler } from '@tavreno/common/ui/sheets/BackHandler';
import { CloseArea } from '@tavreno/common/ui/sheets/CloseArea';
import { OnTop } from '@tavreno/common/ui/topLayer/OnTop';
import { useIsWindowOpen } from '@tavreno/common/ui/topLayer/TopLayer';

export interface TpAnchoredPopoverHandle {
  show: () => void;
  hide: () => void;
}

interface TpAnchoredPopoverProps {
  ref?: Ref<TpAnchoredPopoverHandle>;
  /** What it hangs on. */
  button: ReactNode;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Tells one popover from the others. */
  source?: string;
}

/**
 * Hangs below its button, with their right sides in line. It is no window of its own: what its choice opens may be one,
 * and needn’t wait.
 */
export const TpAnchoredPopover = ({ ref, button, children, style, source }: TpAnchoredPopoverProps) => {
  const anchor = useRef<View>(null);
  const { width: windowWidth } = useWindowDimensions();
  const [place, setPlace] = useState<{ top: number; right: number }>();
  // A sheet may open by itself. Until it has closed, there is nothing to choose here.
  const isCovered = useIsWindowOpen();
  const hide = (): void => setPlace(undefined);
  useImperativeHandle(ref, () => ({
    show: () =>
      anchor.current?.measureInWindow((x, y, width, height) =>
        setPlace({ top: y + height + 4, right: windowWidth - x - width }),
      ),
    hide,
  }));
  return (
    <View ref={anchor} collapsable={false} style={styles.anchor}>
      {button}
      <OnTop>
        {place && !isCovered && (
          <View style={StyleSheet.absoluteFill} testID={source}>
            <BackHandler onBackPress={hide} />
            <CloseArea onPress={hide} />
            <View style={[styles.box, style, place]}>{children}</View>
          </View>
        )}
      </OnTop>
    </View>
  );
};

const styles = StyleSheet.create({ anchor: { alignSelf: 'flex-start' }, box: { position: 'absolute' } });
