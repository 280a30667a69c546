/*
 * Draws a button of any type from styles that arrive finished, and keeps one state of its own:
 * whether the list of options is open. The type and the two loading flags decide which content is
 * drawn, how the press area is announced and whether it may grow. A press goes to onPress and, on
 * a drop-down, also opens or closes the list. An item chosen there closes the list and is then
 * handed to onPressDropDownItem.
 */
import { useRef, useState } from 'react';
import type { ImageStyle, TextProps, ViewStyle } from 'react-native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '../../shared/constants/EMPTY_STATE';
import { TAGS_NAME } from '../../shared/strings/wordStrings';
import { COMMON_ICONS } from '../images/COMMON_ICONS';
import type { KitImageSource } from '../images/KitImage';
import { KitImage } from '../images/KitImage';
import { LottieAnimation } from '../images/LottieAnimation';
import { BoxedText } from '../text/BoxedText';
import { BUTTON_LABELS } from './BUTTON_LABELS';
import type { ButtonLook, ButtonStyles, ButtonType, DropDownItem } from './createButtonStyles';
import { OptionWindow } from './OptionWindow';
import type { PressAreaProps } from './PressArea';
import { PressArea } from './PressArea';
import { TagLabel } from './TagLabel';

/**
 * Only these few props of the press area are open to callers; its style and accessibility state
 * are worked out in the component.
 */
export interface KitButtonProps
  extends
    ButtonLook,
    Pick<
      PressAreaProps,
      'accessibilityLabel' | 'activeOpacity' | 'debounceTime' | 'hitSlop' | 'ref' | 'testID'
    > {
  styles: ButtonStyles;
  /** An icon button doesn't draw it, but is called by it. */
  title?: string;
  secondTitle?: string;
  /** Given to both lines of the title. */
  textProps?: TextProps;
  onPress?: () => void;
  /** Keeps presses from `onPress`. Only `disabledWithOpacity` shows. */
  disabled?: boolean;
  /** A filled button plays the loader in place of its title. */
  isFetching?: boolean;
  /** Any button shows a spinner in place of its content. */
  isLoader?: boolean;
  /**
   * An empty text also falls back to the colour of the title.
   */
  activityIndicatorColor?: string;
  /**
   * Drawn by an icon button alone; the other types have leftIcon and rightIcon.
   */
  icon?: KitImageSource;
  /**
   * Colours the icon of an icon button, while the icons beside a title are drawn without it.
   */
  tintColor?: string;
  cacheIcon?: boolean;
  showLeftIcon?: boolean;
  /**
   * Not drawn unless showLeftIcon is set; with that flag alone, the close icon appears.
   */
  leftIcon?: KitImageSource;
  cacheLeftIcon?: boolean;
  showRightIcon?: boolean;
  rightIcon?: KitImageSource;
  cacheRightIcon?: boolean;
  /**
   * Gets the chosen item. onPress isn't called for a choice, only for presses on the button
   * itself.
   */
  onPressDropDownItem?: (item: DropDownItem) => void;
  showTag?: boolean;
  tagName?: string;
  showDot?: boolean;
}

/** Small buttons take presses around them too. */
const HIT_SLOPS: Partial<Record<ButtonType, number>> = { TEXT: 12, ICON: 4 };

const renderIcon = (source: KitImageSource, style: ImageStyle, cacheImage?: boolean, tintColor?: string) => (
  <KitImage
    cacheImage={cacheImage}
    resizeMode="contain"
    source={source}
    style={style}
    tintColor={tintColor}
  />
);

/** A title that needs a second line, as a phone's largest texts do, makes its button higher. */
const growing = ({ height, ...box }: ViewStyle): ViewStyle =>
  typeof height === 'number' ? { minHeight: height, paddingVertical: 2, ...box } : { height, ...box };

/** Draws every button of the kit from its finished styles. */
export const KitButton = ({
  styles,
  buttonType = 'RAISED',
  title,
  secondTitle,
  textProps,
  onPress = EMPTY_STATE.METHOD,
  disabled = false,
  isFetching = false,
  isLoader = false,
  activityIndicatorColor,
  icon,
  tintColor,
  cacheIcon,
  showLeftIcon = false,
  leftIcon = COMMON_ICONS.close,
  cacheLeftIcon,
  showRightIcon = false,
  rightIcon = COMMON_ICONS.close,
  cacheRightIcon,
  dropDownList = [],
  onPressDropDownItem = EMPTY_STATE.METHOD,
  showTag = false,
  tagName = TAGS_NAME.NEW,
  showDot = false,
  accessibilityLabel,
  activeOpacity = 0.5,
  debounceTime,
  hitSlop = HIT_SLOPS[buttonType],
  ref,
  testID,
}: KitButtonProps) => {
  const [isOpen, setOpen] = useState(false);
  // Lets the option window refer to the button. The view that it points to is marked as not
  // collapsable, since Android may otherwise drop a view that only lays out its children, and the
  // ref would have nothing native behind it.
  const frame = useRef<View>(null);
  const isDropDown = buttonType === 'DROP_DOWN';
  const isIcon = buttonType === 'ICON';
  const isBusy = isLoader || (isFetching && buttonType === 'RAISED');
  // The icon that a button has by itself is a cross; what another one does only its caller knows.
  const iconLabel = icon === undefined ? 'Close' : undefined;
  // An empty title is kept, as only null and undefined are passed over. An icon button with an
  // icon of its own and no title ends up without a label, so its caller should give an
  // accessibilityLabel; other types fall back to "Submit".
  const label = title ?? (isIcon ? iconLabel : BUTTON_LABELS.SUBMIT);

  // disabled holds back onPress but not the list, so a disabled drop-down still opens. For the
  // same reason it isn't announced as disabled.
  const press = (): void => {
    if (!disabled) onPress();
    if (isDropDown) setOpen(!isOpen);
  };

  const choose = (item: DropDownItem): void => {
    setOpen(false);
    onPressDropDownItem(item);
  };

  const renderContent = () => {
    // Comes first because isLoader holds for every type, icon buttons included. Past this line,
    // isBusy can only mean a filled button that is fetching.
    if (isLoader) return <ActivityIndicator color={activityIndicatorColor || styles.title.color} />;
    if (isBusy) {
      return (
        <View pointerEvents="none" style={ownStyles.loaderFrame}>
          <LottieAnimation autoPlay source={COMMON_ICONS.buttonLoader} style={styles.loader} />
        </View>
      );
    }
    if (isIcon) return renderIcon(icon ?? COMMON_ICONS.close, styles.iconBtn, cacheIcon, tintColor);
    // A title alone may take two lines, but next to a second title each gets one. textProps are
    // spread after these values and the style, so a caller's numberOfLines wins and a style given
    // there replaces the button's.
    const line = { look: null, numberOfLines: secondTitle ? 1 : 2 };
    return (
      <View style={styles.buttonTitleContainer}>
        {showLeftIcon && renderIcon(leftIcon, styles.lefticon, cacheLeftIcon)}
        <View style={ownStyles.lines}>
          <BoxedText {...line} style={styles.title} {...textProps}>
            {label}
          </BoxedText>
          {secondTitle ? (
            <BoxedText {...line} style={styles.secondTitle} {...textProps}>
              {secondTitle}
            </BoxedText>
          ) : null}
        </View>
        {showRightIcon && renderIcon(rightIcon, styles.righticon, cacheRightIcon)}
      </View>
    );
  };

  // The label is announced only where no title is drawn, on an icon or a busy button; otherwise
  // the drawn text speaks for itself. The same two keep their fixed height, while a titled one
  // with height 40 gets a minHeight of 40 and can grow. The option window exists only while the
  // list is open, so it starts afresh each time.
  return (
    <View ref={frame} collapsable={false}>
      <PressArea
        ref={ref}
        accessibilityLabel={accessibilityLabel ?? (isIcon || isBusy ? label : undefined)}
        accessibilityState={{
          busy: isBusy,
          disabled: disabled && !isDropDown,
          expanded: isDropDown ? isOpen : undefined,
        }}
        activeOpacity={activeOpacity}
        debounceTime={debounceTime}
        hitSlop={hitSlop}
        onPress={press}
        style={isIcon || isBusy ? styles.container : growing(styles.container)}
        testID={testID}
      >
        {renderContent()}
      </PressArea>
      {isOpen && (
        <OptionWindow
          button={frame}
          items={dropDownList}
          onChoose={choose}
          onClose={() => setOpen(false)}
          styles={styles}
        />
      )}
      {showTag && <TagLabel style={styles.tag} tagName={tagName} />}
      {showDot && <View pointerEvents="none" style={styles.circularDot} />}
    </View>
  );
};

/**
 * These are the same for every look, so they don't come with the styles prop. Without the
 * shrinking, a long title could push the icon beside it out of the row.
 */
const ownStyles = StyleSheet.create({
  lines: { flexShrink: 1 },
  // The loader is larger than the button: most of its picture is empty.
  loaderFrame: { alignSelf: 'stretch', justifyContent: 'center', overflow: 'hidden' },
});
