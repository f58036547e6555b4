const storageKey = "placedOrder";

/** The cart was ordered without a payment page: nothing is left to be confirmed. */
export const notePlacedOrder = (cartId: string) => sessionStorage.setItem(storageKey, cartId);

export const isPlacedOrder = (id: string) => sessionStorage.getItem(storageKey) === id;
