const oldestSystems: Partial<Record<string, number>> = { android: 11, ios: 13 };

interface System {
  operatingSystem: string;
  osVersion: string;
}

export const isSystemOutdated = ({ operatingSystem, osVersion }: System): boolean =>
  Number.parseFloat(osVersion) < (oldestSystems[operatingSystem] ?? 0);

const repeatPeriod = 60 * 86_400_000;

/** Whether the notice is due, after the time at which the person last went on in spite of it. */
export const isNoticeDue = (acceptedAt: string | null, now: number): boolean =>
  acceptedAt === null || Number.parseInt(acceptedAt, 10) + repeatPeriod < now;
