/** How far down the drawer stands while a finger moves it; nothing where it can't follow. */
export const followDrag = (settled: number, movement: number, closedOffset: number) => {
  const offset = settled + movement;
  return offset < 0 || offset > closedOffset ? undefined : offset;
};

/** Whether the drawer opens when it is let go; a tap opens it too. */
export const opensOnRelease = (movement: number, drawerHeight: number): boolean =>
  movement <= drawerHeight / 4;
