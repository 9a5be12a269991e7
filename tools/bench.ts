/** Prints what the production build costs a member: `npm run bench`. */
console.log('nothing yet');
