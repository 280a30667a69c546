/*
 * Picks a lucide icon by the type of a login field and draws it at a fixed size. The caller gives
 * the colour.
 */
import LockKeyhole from 'lucide-react-native/icons/lock-keyhole';
import Mail from 'lucide-react-native/icons/mail';
import MessageSquareLock from 'lucide-react-native/icons/message-square-lock';
import Pencil from 'lucide-react-native/icons/pencil';
import Phone from 'lucide-react-native/icons/phone';
import User from 'lucide-react-native/icons/user';
import type { ComponentType } from 'react';
import type { ViewStyle } from 'react-native';
import type { FIELD_RULES } from '../core/fieldRules';

/**
 * Taken from the login rules, so a type added there makes ICONS fail to compile until it has an
 * icon.
 */
type LoginType = keyof typeof FIELD_RULES.login;
type Icon = ComponentType<{ color: string; size: number; style: ViewStyle }>;

const ICONS: Readonly<Record<LoginType, Icon>> = {
  tel: Phone,
  mail: Mail,
  otp: MessageSquareLock,
  password: LockKeyhole,
  name: User,
  generic: Pencil,
};

interface LoginIconProps {
  type: LoginType;
  color: string;
}

/** Shows at a glance what a login asks for. */
export const LoginIcon = ({ type, color }: LoginIconProps) => {
  // The capital letter matters: JSX would read a lower-case name as a built-in element.
  const Icon = ICONS[type];
  return <Icon color={color} size={20} style={{ marginRight: 10 }} />;
};
