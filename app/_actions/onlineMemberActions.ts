/**
 * Action types for changes to a list of members.
 */
export const ADD_MEMBER = 'ADD_MEMBER';
/**
 * The value says USER, so compare with the constant.
 */
export const REMOVE_MEMBER = 'REMOVE_USER';
export const MEMBER_LIST = 'MEMBER_LIST';
export const UPDATE_MEMBER = 'UPDATE_MEMBER';
export const UPDATE_MEMBERS = 'UPDATE_MEMBERS';
