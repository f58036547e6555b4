/** Where the content of every page begins and ends; also for words on a picture across the page. */
export const pageSides = "mx-auto w-full max-w-7xl min-w-0 px-4 md:px-8";
