/*
 * Checks which side of a chat a profile is put on: only the buyer's own profile gives false, so
 * the second case, which matches neither id, counts as the seller's side.
 */
import type { ChatThreadParams } from '../service/ChatService';
import { sidesOf } from './ChatSides';

test.each([
  ['the seller', 'sneha', true],
  ['who leads the seller’s team', 'farah', true],
  ['who looks for a home', 'priya', false],
])('%s stands on their own side of a chat', (_who, profileUuid, isSellerFlow) => {
  const dialog: Partial<ChatThreadParams> = {
    sellerId: 'sneha',
    buyerId: 'priya',
    occupants_ids: ['1', '2'],
  };
  expect(sidesOf(dialog as ChatThreadParams, profileUuid, '1')).toMatchObject({ isSellerFlow });
});
