export const KeyboardProvider: (typeof import('./KeyboardProvider'))['KeyboardProvider'] = ({
  children,
}) => <>{children}</>
