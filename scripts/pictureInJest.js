// What a required picture is in plain Node: a resource number, as on a phone.
module.exports = 1;
