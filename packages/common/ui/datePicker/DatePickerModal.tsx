/*
 * Asks for a date in a dialog that its parent opens through a ref. One state, `chosen`, says both
 * whether the dialog is open and which date it stands on. `show` fills it, the picker overwrites
 * it with each choice, and cancelling or confirming empties it. The parent hears nothing of the
 * choices in between: only confirming calls `onDateSelect`.
 */
import type { Ref } from 'react';
import { useImperativeHandle, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { EMPTY_STATE } from '../../shared/constants/EMPTY_STATE';
import { formatTimeStampToDate } from '../../shared/dates/formatDate';
import { BUTTONS_TXT } from '../../shared/strings/BUTTONS_TXT';
import { PressArea } from '../buttons/PressArea';
import { CloseArea } from '../sheets/CloseArea';
import { ModalWindow } from '../sheets/ModalWindow';
import { BoxedText } from '../text/BoxedText';
import { WINDOW_WIDTH } from '../theme/dimensions';
import { FONTS } from '../theme/FONTS';
import type { ThemeName } from '../theme/THEMES';
import { getTheme } from '../theme/THEMES';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';
import { DatePicker } from './DatePicker';
import type { DateBounds } from './monthDays';
import { withinBounds } from './monthDays';

/**
 * There is no prop for being open, so this is the parent's only way in. Calling `show` on an open
 * dialog replaces the date, but the picker stays on the month it had.
 */
export interface DatePickerHandle {
  /** Opens on a date, by default on today. */
  show: (date?: Date) => void;
}

interface DatePickerModalProps extends DateBounds {
  ref?: Ref<DatePickerHandle>;
  resourceId?: string;
  onDateSelect: (date: Date) => void;
  /**
   * Called for the Cancel button, a press on the close area, the window's own request to close and
   * the accessibility escape gesture alike.
   */
  onCancel?: () => void;
  theme?: ThemeName;
  /** Two wide buttons in place of the plain texts. */
  showPocButtons?: boolean;
  /** Shows the chosen date over the picker. */
  showHeader?: boolean;
  /**
   * Colours the header and the picker, and in the light theme also the wide Cancel button.
   */
  dateColor?: string;
  /** Of the plain text that confirms. */
  ctaColor?: string;
  /**
   * Laid over the card's own styles, so it wins where both set the same property.
   * `backgroundStyles` does the same for the backdrop.
   */
  containerStyles?: StyleProp<ViewStyle>;
  backgroundStyles?: StyleProp<ViewStyle>;
}

const SELECT = 'Select';

/** A dialog that asks for a date. */
export const DatePickerModal = ({
  ref,
  resourceId,
  onDateSelect,
  onCancel = EMPTY_STATE.METHOD,
  minimumDate,
  maximumDate,
  theme = 'light',
  showPocButtons = false,
  showHeader = false,
  dateColor,
  ctaColor,
  containerStyles,
  backgroundStyles,
}: DatePickerModalProps) => {
  /** Undefined while the dialog is closed. */
  const [chosen, setChosen] = useState<Date>();
  // The handle uses nothing but the state setter, which React keeps the same, so it never has to
  // be rebuilt. The default date is made at each call, so it is the moment of opening.
  useImperativeHandle(ref, () => ({ show: (date = new Date()) => setChosen(date) }), []);
  // Has to come after the hooks, which must run in every render. Closing also unmounts the picker,
  // so the next opening starts at the month of its own date.
  if (!chosen) return null;

  const isDark = theme === 'dark';
  // Moved inside the bounds on each render, not in `show`, so that the header, the picker and the
  // answer agree even when the bounds change. Opened on 1 January 2030 with a maximum of 5 January
  // 2024, it shows and returns 5 January 2024.
  const date = withinBounds(chosen, { minimumDate, maximumDate });
  const textColor = dateColor || (isDark ? VELTO_COLORS.white : VELTO_COLORS.black2);

  const cancel = (): void => {
    // Emptied before the parent is told: if `onCancel` calls `show` again, the later update wins
    // and the dialog stays open. `select` keeps the same order.
    setChosen(undefined);
    onCancel();
  };
  const select = (): void => {
    setChosen(undefined);
    // Hands over the date inside the bounds, not the raw state. It keeps its time of day if nobody
    // touched the picker; a picked day comes as its beginning or as a bound.
    onDateSelect(date);
  };

  const renderButton = (label: string, color: string, onPress: () => void, style: StyleProp<ViewStyle>) => (
    <PressArea hitSlop={{ top: 8, bottom: 8 }} onPress={onPress} style={style}>
      <BoxedText look={[styles.buttonText, { color }]}>{label}</BoxedText>
    </PressArea>
  );
  const plainColor = getTheme(isDark).buttonText.primary;
  // For the wide Cancel button only. In the dark theme it stays white whatever `dateColor` says.
  const cancelColor = isDark ? VELTO_COLORS.white : textColor;

  return (
    <ModalWindow onClose={cancel} statusBarTranslucent transparent>
      <Animated.View
        aria-modal
        entering={FadeIn.duration(150)}
        onAccessibilityEscape={cancel}
        role="dialog"
        style={[styles.backdrop, backgroundStyles]}
        testID={resourceId}
      >
        <CloseArea onPress={cancel} />
        <View style={[styles.card, isDark && styles.darkCard, containerStyles]}>
          {showHeader && (
            <BoxedText accessibilityRole="header" look={[styles.header, { color: textColor }]}>
              {formatTimeStampToDate(date)}
            </BoxedText>
          )}
          <View style={styles.date}>
            <DatePicker
              color={textColor}
              maximumDate={maximumDate}
              minimumDate={minimumDate}
              onChange={setChosen}
              value={date}
            />
          </View>
          {showPocButtons ? (
            <View style={styles.wideButtons}>
              {renderButton(BUTTONS_TXT.CANCEL, cancelColor, cancel, styles.wideButton)}
              {renderButton(SELECT, VELTO_COLORS.white, select, [styles.wideButton, styles.filled])}
            </View>
          ) : (
            <View style={styles.textButtons}>
              {renderButton(BUTTONS_TXT.CANCEL, plainColor, cancel, styles.textButton)}
              {renderButton(BUTTONS_TXT.OK_UC, ctaColor ?? plainColor, select, styles.textButton)}
            </View>
          )}
        </View>
      </Animated.View>
    </ModalWindow>
  );
};

/**
 * Both count twice in the width of the picker: a window of 360 leaves 360 - 2 * (10 + 24) = 292,
 * and from 404 on it stays at 336. This is worked out once, when the module loads.
 */
const CARD_PADDING = 24;
const CARD_MARGIN = 10;

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: VELTO_COLORS.black54,
  },
  card: {
    marginHorizontal: CARD_MARGIN,
    paddingHorizontal: CARD_PADDING,
    borderRadius: 10,
    backgroundColor: VELTO_COLORS.white,
  },
  darkCard: { backgroundColor: VELTO_COLORS.black2 },
  header: { marginTop: 24, fontFamily: FONTS.appFontMedium, fontSize: 20 },
  date: {
    width: Math.min(WINDOW_WIDTH - 2 * (CARD_MARGIN + CARD_PADDING), 336),
    marginTop: 24,
    marginBottom: 10,
  },
  buttonText: { fontFamily: FONTS.appFontMedium, fontSize: 14, textAlign: 'center' },
  textButtons: { flexDirection: 'row', justifyContent: 'flex-end', marginBottom: 18 },
  textButton: { padding: 8, marginLeft: 8 },
  wideButtons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    marginVertical: 16,
  },
  wideButton: { paddingVertical: 16, paddingHorizontal: 40 },
  filled: { borderRadius: 10, backgroundColor: VELTO_COLORS.black37 },
});
