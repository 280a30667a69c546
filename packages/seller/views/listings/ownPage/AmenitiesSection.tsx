/*
 * Draws a card with a sideways-scrolling row of amenities, each an icon above its label. An
 * amenity carries the name of its icon, which is looked up in `ICONS`; one whose name has no entry
 * there gets no cell. Nothing is kept between renders, so what is shown follows from the props
 * alone.
 */
import type { LucideIcon } from 'lucide-react-native';
import Building2 from 'lucide-react-native/icons/building-2';
import CarFront from 'lucide-react-native/icons/car-front';
import Dumbbell from 'lucide-react-native/icons/dumbbell';
import Flame from 'lucide-react-native/icons/flame';
import Phone from 'lucide-react-native/icons/phone';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import Snowflake from 'lucide-react-native/icons/snowflake';
import Sofa from 'lucide-react-native/icons/sofa';
import Trees from 'lucide-react-native/icons/trees';
import Tv from 'lucide-react-native/icons/tv';
import Trophy from 'lucide-react-native/icons/trophy';
import WashingMachine from 'lucide-react-native/icons/washing-machine';
import Waves from 'lucide-react-native/icons/waves';
import Wifi from 'lucide-react-native/icons/wifi';
import Zap from 'lucide-react-native/icons/zap';
import ArrowUpDown from 'lucide-react-native/icons/arrow-up-down';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { Amenity } from './amenities';

/**
 * Keyed by the `icon` of an `Amenity`, so a new amenity shows up once its name has an entry here.
 * Different names may share a picture: `garden` and `park` both get `Trees`, `ac` and
 * `air_conditioner` both get `Snowflake`.
 */
const ICONS: Readonly<Record<string, LucideIcon>> = {
  lift: ArrowUpDown,
  gym: Dumbbell,
  swimming_pool: Waves,
  parking: CarFront,
  garden: Trees,
  park: Trees,
  club_house: Building2,
  security: ShieldCheck,
  intercom: Phone,
  sports: Trophy,
  power_backup: Zap,
  gas_pipeline: Flame,
  ac: Snowflake,
  air_conditioner: Snowflake,
  tv: Tv,
  wifi: Wifi,
  sofa: Sofa,
  washing_machine: WashingMachine,
};

interface AmenitiesSectionProps {
  /** Whose they are: "Flat", "Society" … */
  amenityType: string;
  availableAmenities: readonly Amenity[];
}

export const AmenitiesSection = ({ amenityType, availableAmenities }: AmenitiesSectionProps) => (
  <Card title={`${amenityType} Amenities (${availableAmenities.length})`}>
    <ScrollView contentContainerStyle={styles.amenities} horizontal showsHorizontalScrollIndicator={false}>
      {availableAmenities.map(({ icon, label }, index) => {
        // The `Record` type promises an icon for any string, yet an unlisted name gives undefined.
        // The check on `Icon` below is therefore needed: React throws when it has to render an
        // undefined component.
        const Icon = ICONS[icon];
        return (
          Icon && (
            <View key={index} style={styles.amenity}>
              <Icon color={ROLES.light.accent} size={24} strokeWidth={1.5} />
              <RoleText kind="note" style={styles.label}>
                {label}
              </RoleText>
            </View>
          )
        );
      })}
    </ScrollView>
  </Card>
);

/**
 * Each cell has a fixed width, so long labels wrap instead of pushing their neighbours: six cells
 * take 6 × 76 + 5 × 12 = 516.
 */
const styles = StyleSheet.create({
  amenities: { columnGap: 12 },
  amenity: { width: 76, alignItems: 'center', rowGap: 6 },
  label: { textAlign: 'center' },
});
