/*
 * Chooses the pictures of the finder's answers and question headers. Answers are looked up by a
 * key that arrives as any string, so they need a fallback; headers use a closed set of keys and
 * need none. The imports are renamed after what they stand for here, so an icon can be exchanged
 * in one place.
 */
import { createElement, type ComponentType } from 'react';
import Adverts from 'lucide-react-native/icons/megaphone';
import Calendar from 'lucide-react-native/icons/calendar-days';
import Camera from 'lucide-react-native/icons/camera';
import Clock from 'lucide-react-native/icons/clock';
import Expert from 'lucide-react-native/icons/user-round-check';
import Family from 'lucide-react-native/icons/users';
import Heart from 'lucide-react-native/icons/heart';
import House from 'lucide-react-native/icons/house';
import Hurry from 'lucide-react-native/icons/rocket';
import Key from 'lucide-react-native/icons/key-round';
import Look from 'lucide-react-native/icons/layout-list';
import Money from 'lucide-react-native/icons/indian-rupee';
import Moving from 'lucide-react-native/icons/truck';
import Other from 'lucide-react-native/icons/pencil';
import Phone from 'lucide-react-native/icons/phone-call';
import Question from 'lucide-react-native/icons/circle-question-mark';
import Report from 'lucide-react-native/icons/chart-no-axes-combined';
import Shield from 'lucide-react-native/icons/shield-check';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { HeaderKey } from './finderSteps';

/**
 * The props that are set on icons here; all are optional, so an icon has to cope without them.
 */
export type Icon = ComponentType<{ color?: string; size?: number; strokeWidth?: number }>;

/** The option that stands for whatever isn’t among the others. */
export const OTHER_OPTION = 'other';

/** By the back end’s keys. */
const optionIconsMap = new Map<string, Icon>([
  [OTHER_OPTION, Other],
  ['adverts', Adverts],
  ['broker', Expert],
  ['calendar', Calendar],
  ['calls', Phone],
  ['clock', Clock],
  ['family', Family],
  ['house', House],
  ['hurry', Hurry],
  ['key', Key],
  ['money', Money],
  ['moving', Moving],
  ['photos', Camera],
  ['report', Report],
  ['safe', Shield],
]);

/**
 * A key the map doesn't know gets the question mark instead of breaking the card: 'calls' gives
 * the phone, an unlisted key the fallback. The component is picked by value, hence
 * `createElement`.
 */
export const OptionIcon = ({ imgKey, isSelected }: { imgKey: string; isSelected: boolean }) =>
  createElement(optionIconsMap.get(imgKey) ?? Question, {
    color: isSelected ? ROLES.light.accent : ROLES.light.quiet,
    size: 24,
    strokeWidth: 1.6,
  });

/**
 * The record type demands an entry for each HeaderKey, so a key added there without an icon fails
 * to compile.
 */
export const HEADER_ICONS: Readonly<Record<HeaderKey, Icon>> = {
  time: Calendar,
  reason: Hurry,
  patience: Clock,
  experience: Key,
  look: Look,
  visits: House,
  seekers: Family,
  wishes: Heart,
};
