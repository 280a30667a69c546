/*
 * Shows the selected city in a box that opens a list of cities in a window anchored to it. Whether
 * the list is open is the only state kept here; the selected city belongs to the caller, which
 * gets a new one through onSelect and passes it back as value. Choosing a city, pressing the box
 * again or closing the window all end with the list closed.
 */
import { useRef, useState } from 'react';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { AnchoredWindow } from '../../shared/AnchoredWindow';
import { BROKER_SHOP_TEXTS } from './BROKER_SHOP_TEXTS';
import type { BrokerCity } from './readBrokerShop';

interface CityDropdownProps {
  data: readonly BrokerCity[];
  /**
   * Undefined until a city is known; the box then invites to choose one.
   */
  value: BrokerCity | undefined;
  onSelect: (city: BrokerCity) => void;
}

/** Chooses the city for which a broker buys. */
export const CityDropdown = ({ data, value, onSelect }: CityDropdownProps) => {
  // The window takes its position from this view. It is marked as not collapsable because Android
  // may otherwise drop a view that just does layout, and there would be nothing to measure.
  const head = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  // Closes the list also when the city pressed is the one already selected.
  const choose = (city: BrokerCity): void => {
    setOpen(false);
    onSelect(city);
  };
  // An empty label falls through to the name as well, because the fallback tests for an empty text
  // and not just for undefined.
  return (
    <View ref={head} collapsable={false} style={styles.box}>
      <PressArea
        accessibilityState={{ expanded: isOpen }}
        activeOpacity={0.8}
        onPress={() => setOpen(!isOpen)}
        style={styles.head}
        testID="cityDropdown"
      >
        <RoleText numberOfLines={1} style={styles.text}>
          {value?.label || value?.name || BROKER_SHOP_TEXTS.CHOOSE}
        </RoleText>
        <View style={isOpen && styles.turned}>
          <ChevronDown color={ROLES.light.text} size={16} />
        </View>
      </PressArea>
      {isOpen && (
        <AnchoredWindow accessibilityRole="menu" anchor={head} onClose={() => setOpen(false)}>
          <ScrollView
            bounces={false}
            style={[styles.list, data.length === 0 && styles.empty]}
            testID="cities"
          >
            {data.map((city) => {
              // Compares by uuid, so a value that is another object for the same city is still
              // marked.
              const isChosen = city.uuid === value?.uuid;
              return (
                <PressArea
                  key={city.uuid}
                  accessibilityRole="menuitem"
                  accessibilityState={{ selected: isChosen }}
                  activeOpacity={0.8}
                  onPress={() => choose(city)}
                  style={[styles.row, isChosen && styles.chosen]}
                  testID={`city_${city.name}`}
                >
                  <RoleText style={isChosen && styles.chosenText}>{city.label}</RoleText>
                </PressArea>
              );
            })}
          </ScrollView>
        </AnchoredWindow>
      )}
    </View>
  );
};

/**
 * Shared by the box and the list, so that neither gets narrower than the other’s minimum. It has
 * to stand before the styles, which read it while the module loads.
 */
const WIDTH = scale(122);

/**
 * A list of 130 with rows of 50 shows two whole rows and 30 of the third. The height of 0 for an
 * empty list works because that style comes later in the array and overrides the first.
 */
const styles = StyleSheet.create({
  // Grows with the city’s name.
  box: { minWidth: WIDTH },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 4,
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: ROLES.light.card,
  },
  text: { flexGrow: 1, flexShrink: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
  list: { minWidth: WIDTH, height: scale(130) },
  empty: { height: 0 },
  // The last one in sight is cut off: there are more.
  row: { minHeight: scale(50), justifyContent: 'center', paddingHorizontal: 12 },
  chosen: { backgroundColor: COLORS.purple19 },
  chosenText: { color: COLORS.white },
});
