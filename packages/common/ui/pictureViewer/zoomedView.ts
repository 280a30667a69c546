/** How large a picture is drawn, and how far its middle lies from that of its room. */
export type ZoomedView = Record<'scale' | 'x' | 'y', number>;

export interface Room {
  width: number;
  height: number;
}

export const WHOLE: ZoomedView = { scale: 1, x: 0, y: 0 };
const LARGEST = 4;

const within = (value: number, limit: number): number => {
  'worklet';
  return Math.min(limit, Math.max(-limit, value));
};

/** The picture never leaves a part of its room empty that it could fill. */
export const keepInRoom = ({ scale, x, y }: ZoomedView, { width, height }: Room): ZoomedView => {
  'worklet';
  const beyond = (scale - 1) / 2;
  return { scale, x: within(x, beyond * width), y: within(y, beyond * height) };
};

/** What lies under the fingers stays there. */
export const zoomAt = (view: ZoomedView, scale: number, at: { x: number; y: number }, room: Room) => {
  'worklet';
  const next = Math.min(LARGEST, Math.max(1, scale));
  const growth = next / view.scale;
  const finger = { x: at.x - room.width / 2, y: at.y - room.height / 2 };
  return keepInRoom(
    {
      scale: next,
      x: finger.x - (finger.x - view.x) * growth,
      y: finger.y - (finger.y - view.y) * growth,
    },
    room,
  );
};
