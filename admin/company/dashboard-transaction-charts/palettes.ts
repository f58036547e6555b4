/** The last colour is that of all other categories together. */
export const expensesPalette = ["#8DBCF2", "#BBECF3", "#5461D0", "#A1A9EC"] as const;
export const clicksPalette = [
  "#B0DDE3",
  "#41D9BD",
  "#D4FA3E",
  "#54C6D0",
  "#5EC875",
  "#02A498",
] as const;
