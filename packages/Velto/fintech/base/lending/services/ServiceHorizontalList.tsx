/*
 * Offers a few options as chips or picture tiles, of which one can be chosen. The choice belongs
 * to the parent: a press only reports the option through itemChangedCb, and the mark moves once
 * isSelected comes back changed. The one thing kept here is whether the error shows, which the
 * parent switches through the ref and a press on an option clears.
 */
import type { ReactNode, Ref } from 'react';
import { useImperativeHandle, useState } from 'react';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { ScrollView, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';

/**
 * These matter only together with showImage; chips look the same with either.
 */
export const itemComponentTypes = { icon: 'icon', iconWithCheckBox: 'iconWithCheckBox' } as const;

export interface ServiceOption {
  /**
   * Serves as React key, as the mark of the choice and as the end of the testID, so it must be
   * unique within the list.
   */
  readonly value: string;
  /** The value itself, without it. */
  readonly label?: string;
  /**
   * Drawn only when the list has showImage set.
   */
  readonly image?: ReactNode;
}

export interface ServiceHorizontalListHandle {
  /**
   * True shows errorText under the options, false hides it. With an empty errorText nothing
   * appears either way.
   */
  handleError: (isShown: boolean) => void;
}

interface ServiceHorizontalListProps {
  ref?: Ref<ServiceHorizontalListHandle>;
  data: readonly ServiceOption[];
  heading: string;
  errorText?: string;
  /** The value of the chosen option. */
  isSelected?: string | null;
  /**
   * Also called when the option that is chosen already is pressed again.
   */
  itemChangedCb: (option: ServiceOption) => void;
  containerStyles?: StyleProp<ViewStyle>;
  headingTextStyle?: StyleProp<TextStyle>;
  showImage?: boolean;
  /**
   * Puts the options in one row that scrolls sideways; otherwise they wrap onto further rows.
   */
  scrollable?: boolean;
  imageType?: keyof typeof itemComponentTypes;
  testID?: string;
}

const { accent, card, inset, line, text } = ROLES.light;

/** One of a few options, with a heading. They wrap, or run in one line that scrolls. */
export const ServiceHorizontalList = ({
  ref,
  data,
  heading,
  errorText = '',
  isSelected,
  itemChangedCb,
  containerStyles,
  headingTextStyle,
  showImage = false,
  scrollable = false,
  imageType = itemComponentTypes.icon,
  testID,
}: ServiceHorizontalListProps) => {
  const [hasError, setError] = useState(false);
  // The state setter keeps its identity, so the handle can be built once, with no dependencies.
  useImperativeHandle(ref, () => ({ handleError: setError }), []);

  const renderOption = (option: ServiceOption) => {
    const { value, label = value, image } = option;
    // Null or undefined matches no option, so nothing is marked before a first choice.
    const isChosen = value === isSelected;
    const hasCheck = imageType === itemComponentTypes.iconWithCheckBox;
    return (
      <PressArea
        key={value}
        accessibilityRole="radio"
        accessibilityState={{ checked: isChosen }}
        activeOpacity={0.6}
        onPress={() => {
          // Cleared before the callback runs: if the parent raises the error again from there, its
          // later update wins and the message stays.
          setError(false);
          itemChangedCb(option);
        }}
        style={
          showImage
            ? [styles.tile, hasCheck && styles.checkedTile, isChosen && styles.chosenTile]
            : [styles.chip, isChosen && styles.chosenChip]
        }
        testID={testID && `${testID}_${value}`}
      >
        {showImage && image}
        <RoleText style={[styles.label, isChosen && !showImage && styles.chosenLabel]}>{label}</RoleText>
        {showImage && hasCheck && isChosen && <CircleCheck color={accent} size={16} style={styles.check} />}
      </PressArea>
    );
  };

  return (
    <View style={containerStyles}>
      <RoleText style={[styles.heading, headingTextStyle]} tone="quiet">
        {heading}
      </RoleText>
      {scrollable ? (
        <ScrollView
          aria-label={heading}
          contentContainerStyle={styles.line}
          horizontal
          keyboardShouldPersistTaps="handled"
          role="radiogroup"
          showsHorizontalScrollIndicator={false}
        >
          {data.map(renderOption)}
        </ScrollView>
      ) : (
        <View aria-label={heading} role="radiogroup" style={styles.rows}>
          {data.map(renderOption)}
        </View>
      )}
      {hasError && errorText !== '' && (
        <RoleText accessibilityRole="alert" kind="note" style={styles.error} tone="danger">
          {errorText}
        </RoleText>
      )}
    </View>
  );
};

/**
 * The check is placed absolutely, so a tile's picture and label don't shift when it appears. A
 * checkedTile is larger, 120 by 100 instead of 100 by 92, whether it is chosen or not.
 */
const styles = StyleSheet.create({
  heading: { marginBottom: 10 },
  rows: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  line: { gap: 16 },
  chip: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: line,
    borderRadius: 8,
    backgroundColor: card,
  },
  chosenChip: { borderColor: accent, backgroundColor: accent },
  label: { textAlign: 'center', color: text },
  chosenLabel: { color: COLORS.white },
  tile: {
    width: 100,
    height: 92,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 1,
    borderColor: line,
    borderRadius: 8,
    backgroundColor: card,
  },
  checkedTile: { width: 120, height: 100 },
  chosenTile: { backgroundColor: inset },
  check: { position: 'absolute', top: 8, right: 8 },
  error: { marginTop: 4, textAlign: 'right' },
});
