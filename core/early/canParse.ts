// Safari before 17 and Chromium before 120 lack it, and nothing starts without: the settings are checked with it.
if (!("canParse" in URL))
  Object.assign(URL, {
    canParse: (address: string, base?: string) => {
      try {
        return Boolean(new URL(address, base));
      } catch {
        return false;
      }
    },
  });
