import type { ChatHome } from './chatActions';

/** By which the store keeps the home of a chat. */
export const chatHomeKey = ({ propertyType, propertyId }: Partial<ChatHome>): string =>
  `${propertyType ?? ''}-${propertyId ?? ''}`;
