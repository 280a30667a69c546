import type { ReactNode } from 'react';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { NavigationContext } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { BaseText } from '../text/BaseText';
import { COLORS } from '../theme/COLORS';
import { windowMetrics } from '../theme/metrics';
import { TEXT_STYLES } from '../theme/roles';
import { checkIntroBoxVisibility } from './introBoxActions';
import { IntroductionBoxContext } from './IntroductionBoxContext';
import { measure } from './measure';

interface CoachMarkProps {
  /** Of the coach mark: each is shown once a login. */
  name: string;
  text: string;
  /** False while its screen still loads. */
  isReady?: boolean;
  /** Once the coach mark is gone. */
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Of the copy that shines through the dark: a background for what has none. */
  copyStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** By then its screen has come in, and been seen. */
const SHOW_AFTER = 600;

/**
 * Explains its children the first time that a logged-in user meets them. What isn't in sight when its screen opens
 * waits for another time.
 */
export const CoachMark = ({
  name,
  text,
  isReady = true,
  onClose,
  style,
  copyStyle,
  children,
}: CoachMarkProps) => {
  const coachMarks = use(IntroductionBoxContext);
  const navigation = use(NavigationContext);
  const dispatch = useDispatch();
  const view = useRef<View>(null);
  const copy = useRef<ReactNode>(null);
  const [subscribe, unsubscribe] = [coachMarks?.subscribe, coachMarks?.unsubscribe];

  useEffect(() => {
    copy.current = children;
  }, [children]);

  useEffect(() => {
    const target = { getName: () => name, getView: () => view.current, renderCopy: () => copy.current };
    subscribe?.(target);
    return () => unsubscribe?.(target);
  }, [name, subscribe, unsubscribe]);

  const isInSight = async (): Promise<boolean> => {
    if (!view.current || navigation?.isFocused() === false) return false;
    const { x, y, width, height } = await measure(view.current);
    const window = windowMetrics();
    return x >= 0 && y >= 0 && x + width <= window.width && y + height <= window.height;
  };
  const show = useEffectEvent(async (): Promise<void> => {
    if (!coachMarks || !(await isInSight()) || !view.current) return;
    dispatch(
      checkIntroBoxVisibility({
        boxName: name,
        resolve: () =>
          coachMarks.open({
            name,
            content: <BaseText look={styles.text}>{text}</BaseText>,
            onClose,
            targetBoxViewStyle: copyStyle,
          }),
        reject: () => {},
      }),
    );
  });
  useEffect(() => {
    if (!isReady) return undefined;
    const timer = setTimeout(() => void show(), SHOW_AFTER);
    return () => clearTimeout(timer);
  }, [isReady]);

  return (
    <View ref={view} collapsable={false} style={style}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ text: { ...TEXT_STYLES.body, padding: 16, color: COLORS.white } });
