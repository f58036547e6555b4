interface MobileTabBarProps {
  isCommunicationOn: boolean;
  areAllowancesOn: boolean;
}

export const MobileTabBar = (_: MobileTabBarProps) => null;
