/*
 * Maps icon names to Lucide components and renders the one asked for in the caller's colour and
 * size. Some names share a picture: lift and amenitiesLift both give ArrowUpDown.
 */
import AirVent from 'lucide-react-native/icons/air-vent';
import ArrowUpDown from 'lucide-react-native/icons/arrow-up-down';
import BatteryCharging from 'lucide-react-native/icons/battery-charging';
import BrushCleaning from 'lucide-react-native/icons/brush-cleaning';
import Dumbbell from 'lucide-react-native/icons/dumbbell';
import Fence from 'lucide-react-native/icons/fence';
import Flame from 'lucide-react-native/icons/flame';
import Sofa from 'lucide-react-native/icons/sofa';
import SquareParking from 'lucide-react-native/icons/square-parking';
import WavesLadder from 'lucide-react-native/icons/waves-ladder';
import Wifi from 'lucide-react-native/icons/wifi';

/**
 * The keys must match the icon names of the options exactly, or the option is drawn without a
 * picture.
 */
const ICONS = {
  ac: AirVent,
  amenitiesGasPipeline: Flame,
  amenitiesGate: Fence,
  amenitiesGym: Dumbbell,
  amenitiesLift: ArrowUpDown,
  amenitiesParking: SquareParking,
  amenitiesSwimmingPool: WavesLadder,
  clubHouse: Sofa,
  gatedCommunity: Fence,
  housekeepingNew: BrushCleaning,
  lift: ArrowUpDown,
  parking: SquareParking,
  powerBackup: BatteryCharging,
  swimming: WavesLadder,
  wifi: Wifi,
};

/** The picture of an option, by the name that the definitions give it. */
export const filterIcon = (name: string | undefined, look: { color: string; size: number }) => {
  const Icon = name && name in ICONS ? ICONS[name as keyof typeof ICONS] : undefined;
  // An unknown or missing name gives null, so the caller can pass an option's icon on without
  // checking it first.
  return Icon ? <Icon {...look} strokeWidth={1.5} /> : null;
};
