/*
 * Shows the full country list as a small panel over another view and reports the row that is
 * pressed. The closing area is drawn first and the list after it, so the list lies on top and
 * keeps the taps on its rows. Rows fade in one by one when the panel opens. It holds no state and
 * doesn't mark a chosen country.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { FlatList, StyleSheet, View } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';
import { PressArea } from '../../buttons/PressArea';
import { CloseArea } from '../../sheets/CloseArea';
import { BaseText } from '../../text/BaseText';
import { COLORS } from '../../theme/COLORS';
import { FONTS } from '../../theme/FONTS';
import type { CountryRecord } from '../countries/COUNTRY_LIST';
import { COUNTRY_LIST } from '../countries/COUNTRY_LIST';

export interface CountryCodeListProps {
  /**
   * The list doesn't close itself after a choice: whoever passes this must also close it, as
   * LoginInputBox does in chooseCountry.
   */
  onItemPress: (dialCode: string, country: CountryRecord) => void;
  /** Called by a tap beside the list. */
  closeModal: () => void;
  showDarkMode?: boolean;
  /**
   * Has to bring place and height: the list is positioned absolutely and sets no offsets of its
   * own. It comes last and so may also replace colours and border.
   */
  listStyle?: StyleProp<ViewStyle>;
}

/** The rows that are there at first come one after the other; the rest are there when they have come. */
const FIRST_ROWS = 15;
/**
 * In milliseconds: row 0 waits 50, row 14 waits 750, and from row 15 on each waits 800. Without
 * that fixed value the delay would grow with the index, and row 100 would stay unseen for about
 * five seconds.
 */
const entryDelay = (index: number): number => (index < FIRST_ROWS ? 50 * (index + 1) : 800);

/** A compact list of dial codes that lies over a login. */
export const CountryCodeList = ({
  onItemPress,
  closeModal,
  showDarkMode = false,
  listStyle,
}: CountryCodeListProps) => (
  <View style={styles.page}>
    <CloseArea onPress={closeModal} />
    <FlatList
      data={COUNTRY_LIST}
      initialNumToRender={FIRST_ROWS}
      keyExtractor={(_, index) => `${index}`}
      renderItem={({ item, index }) => (
        <Animated.View entering={FadeInDown.delay(entryDelay(index))}>
          <PressArea
            onPress={() => onItemPress(item.country_code, item)}
            style={[styles.row, showDarkMode && styles.darkRow]}
          >
            <BaseText look={[styles.name, showDarkMode && styles.darkText]}>{item.name}</BaseText>
            <BaseText look={[styles.code, showDarkMode && styles.darkCode]}>{item.country_code}</BaseText>
          </PressArea>
        </Animated.View>
      )}
      style={[styles.list, showDarkMode && styles.darkList, listStyle]}
    />
  </View>
);

const regular = FONTS.getFontStyle();

/**
 * The dark styles carry colours alone and are laid over the light ones, so sizes are changed in
 * one place. A long name shrinks, which leaves the dial code its room.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  list: {
    position: 'absolute',
    backgroundColor: COLORS.white,
    borderColor: COLORS.whiteGrey,
    borderRadius: 4,
    borderWidth: 1,
  },
  darkList: { backgroundColor: COLORS.black2, borderColor: COLORS.darkGrey4D },
  row: {
    height: 40,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 14,
    borderBottomColor: COLORS.whiteGrey,
    borderBottomWidth: 1,
  },
  darkRow: { borderBottomColor: COLORS.darkGrey4D },
  name: { ...regular, flexShrink: 1, fontSize: 16, lineHeight: 19, color: COLORS.black0 },
  code: { ...regular, fontSize: 14, lineHeight: 16, color: COLORS.black50 },
  darkText: { color: COLORS.white },
  darkCode: { color: COLORS.white60 },
});
